using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Engine;

/// <summary>
/// Offers one download over HTTP to whoever reaches the address. The base library's listener would need an administrator for
/// that on Windows.
/// </summary>
public sealed class DownloadPort : IDisposable
{
    const int LongestHead = 16 * 1024;
    const int MostAtOnce = 16;
    const int PatienceInMilliseconds = 30_000;

    readonly TcpListener listener;
    readonly OfferedDownload download;
    readonly Journal journal;
    int atOnce;

    /// <exception cref="SocketException">The port is in use, or the system forbids it.</exception>
    public DownloadPort(IPEndPoint at, OfferedDownload download, Journal journal)
    {
        this.download = download;
        this.journal = journal;
        listener = new TcpListener(at);
        listener.Start();
        Address = (IPEndPoint)listener.LocalEndpoint;
        new Thread(Listen) { IsBackground = true }.Start();
    }

    public IPEndPoint Address { get; }

    public void Dispose() => listener.Dispose();

    /// <summary>The requested path without its query; null when the line is no HTTP request.</summary>
    static string? ReadPath(Stream line)
    {
        var head = new StringBuilder();
        while (head is not [.., '\n', '\r', '\n'])
        {
            if (head.Length == LongestHead || line.ReadByte() is not (>= 0 and var letter)) return null;
            head.Append((char)letter);
        }

        return head.ToString().Split(' ', 3) is [_, var target, _] ? target.Split('?')[0] : null;
    }

    static void WriteHead(Stream line, string status, params string[] headers) =>
        line.Write(Encoding.ASCII.GetBytes($"HTTP/1.1 {status}\r\n{string.Join("\r\n", headers)}\r\nConnection: close\r\n\r\n"));

    void Listen()
    {
        while (true)
        {
            try
            {
                var client = listener.AcceptTcpClient();
                new Thread(() => Serve(client)) { IsBackground = true }.Start();
            }
            catch (SocketException error) when (error.SocketErrorCode is SocketError.ConnectionReset or SocketError.ConnectionAborted)
            {
                // The caller hung up before its request was read.
            }
            catch (Exception error) when (error is SocketException or InvalidOperationException)
            {
                // The port was closed, because the game is ending.
                return;
            }
        }
    }

    void Serve(TcpClient client)
    {
        try
        {
            if (Interlocked.Increment(ref atOnce) > MostAtOnce) return;
            client.ReceiveTimeout = client.SendTimeout = PatienceInMilliseconds;
            HandleRequest(client.GetStream());
        }
        catch (Exception error)
        {
            journal.Warning($"A download of {download.FileName} broke off: {error.Message}");
        }
        finally
        {
            client.Dispose();
            Interlocked.Decrement(ref atOnce);
        }
    }

    void HandleRequest(Stream line)
    {
        if (ReadPath(line) != download.Path)
        {
            WriteHead(line, "404 Not Found", "Content-Length: 0");
            return;
        }

        var disposition = $"Content-Disposition: attachment; filename=\"{download.FileName}\"";
        WriteHead(line, "200 OK", $"Content-Type: {download.ContentType}", disposition, "Transfer-Encoding: chunked");
        var body = new ChunkedStream(line);
        var buffer = new BufferedStream(body, 64 * 1024);
        download.Write(buffer);
        buffer.Flush();
        body.End();
    }
}
