using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Engine.Application;
using Simulation.Protocol;

namespace Client.Connection;

/// <summary>
/// The server that comes with the game. Whoever finds none running on this machine starts one. It serves all windows, and ends by
/// itself some time after the program that started it, when nobody plays any more.
/// </summary>
public static class LocalServer
{
    private const string ProgramName = "Server";

    private static readonly TimeSpan LongestStart = TimeSpan.FromSeconds(15);

    private static Task _search = Task.CompletedTask;

    /// <summary>How to start it on a port.</summary>
    internal static Func<int, ProcessStartInfo> Command { get; set; } = GetCommand;

    /// <summary>The one that this program has started. It ends when its input closes, which happens when nobody holds it any more.</summary>
    internal static Process? Started { get; private set; }

    /// <summary>Done when there is a server, or when it's clear that there won't be one. Never fails.</summary>
    public static Task Ensure()
    {
        if (App.Server is null && _search.IsCompleted) _search = Task.Run(FindOrStart);
        return _search;
    }

    private static async Task FindOrStart()
    {
        var port = App.ServerPort ?? SepionProtocol.TcpPort;
        try
        {
            if (!await Answers(port)) await Start(port);
        }
        catch (Exception e) { MainThreadUtils.RunInUpdate(nameof(LocalServer), () => Logger.LogException(e, nameof(LocalServer), "does not start")); }
    }

    private static async Task<bool> Answers(int port)
    {
        using var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            await socket.ConnectAsync(IPAddress.Loopback, port);
            return true;
        }
        catch (SocketException) { return false; }
    }

    /// <summary>Until it says that it's ready, or ends because another window was faster.</summary>
    private static async Task Start(int port)
    {
        var isReady = new TaskCompletionSource();
        var server = new Process { StartInfo = Command(port), EnableRaisingEvents = true };
        server.Exited += (_, _) => isReady.TrySetResult();
        // All that it writes must be read, or it would have to wait some day.
        server.OutputDataReceived += (_, line) =>
        {
            if (line.Data == "ready") isReady.TrySetResult();
        };
        server.Start();
        server.BeginOutputReadLine();
        Started = server;
        await isReady.Task.WaitAsync(LongestStart);
    }

    private static ProcessStartInfo GetCommand(int port)
    {
        var program = Path.Combine(AppContext.BaseDirectory, ProgramName);
        // Both programs are started in the same way: by the runtime, or each as a program of its own.
        var isByRuntime = Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet";
        var command = new ProcessStartInfo(isByRuntime ? Environment.ProcessPath! : program) { RedirectStandardInput = true, RedirectStandardOutput = true, UseShellExecute = false, CreateNoWindow = true };
        if (isByRuntime) command.ArgumentList.Add(program + ".dll");
        foreach (var word in (string[])["--data", Path.Combine(App.DataFolder, "server"), "--port", $"{port}"]) command.ArgumentList.Add(word);
        return command;
    }
}
