package ar.zof.app;

import com.facebook.react.modules.network.NetworkingModule;
import java.io.IOException;
import java.net.Socket;
import java.net.SocketTimeoutException;
import okhttp3.Connection;
import okhttp3.ConnectionPool;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Protocol;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * When a line breaks that had been used before, Android's HTTP client sends the request again by itself, though the
 * server may have charged a card already. It does so only if it may write the body again, which no body allows here.
 */
final class SendOnce extends RequestBody {
  private static final ConnectionPool LINES = new ConnectionPool();

  private static final class ClosedLine extends IOException {}

  private final RequestBody body;

  private SendOnce(RequestBody body) {
    this.body = body;
  }

  static void install() {
    NetworkingModule.setCustomClientBuilder(
        client ->
            client.connectionPool(LINES).addInterceptor(SendOnce::send).addNetworkInterceptor(SendOnce::check));
  }

  private static Response send(Interceptor.Chain chain) throws IOException {
    Request request = once(chain.request());
    try {
      return chain.proceed(request);
    } catch (ClosedLine nothingWasSent) {
      // Without idle lines the client opens a new one.
      LINES.evictAll();
      return chain.proceed(request);
    }
  }

  /** Reads have no body, so the client still repeats them. A DELETE gets an empty one. */
  private static Request once(Request request) {
    String method = request.method();
    RequestBody body = request.body();
    if (body == null && method.equals("DELETE")) body = RequestBody.create(new byte[0]);
    return body == null ? request : request.newBuilder().method(method, new SendOnce(body)).build();
  }

  /**
   * Many servers close a line after five idle seconds. The client looks for that only after ten, and until then relies
   * on sending again.
   */
  private static Response check(Interceptor.Chain chain) throws IOException {
    Request request = chain.request();
    if (request.body() instanceof SendOnce && isClosed(chain.connection())) throw new ClosedLine();
    return chain.proceed(request);
  }

  private static boolean isClosed(Connection line) {
    // With HTTP/2 the client always listens, and knows.
    if (line.protocol() != Protocol.HTTP_1_1) return false;
    Socket socket = line.socket();
    try {
      int patience = socket.getSoTimeout();
      socket.setSoTimeout(1);
      try {
        // An open line is silent until the request is sent.
        socket.getInputStream().read();
        return true;
      } catch (SocketTimeoutException silent) {
        socket.setSoTimeout(patience);
        return false;
      }
    } catch (IOException broken) {
      return true;
    }
  }

  @Override
  public boolean isOneShot() {
    return true;
  }

  @Override
  public MediaType contentType() {
    return body.contentType();
  }

  @Override
  public long contentLength() throws IOException {
    return body.contentLength();
  }

  @Override
  public void writeTo(BufferedSink sink) throws IOException {
    body.writeTo(sink);
  }
}
