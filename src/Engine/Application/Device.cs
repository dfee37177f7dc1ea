using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Application;

/// <summary>Facts about the machine that the game runs on.</summary>
public static class Device
{
    /// <summary>The same at each start on this machine and for this user. Nobody can tell the machine's own number from it.</summary>
    public static string Id { get; } = MakeId();

    public static string Model => $"{RuntimeInformation.OSArchitecture} computer";
    public static string OperatingSystem => RuntimeInformation.OSDescription;
    public static int ProcessorCount => Environment.ProcessorCount;

    /// <summary>In megabytes.</summary>
    public static int MemorySize => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Unknown without a window.</summary>
    public static GraphicsFacts Graphics { get; set; } = new("", "", "", 0);

    private static string MakeId()
    {
        var machine = Environment.MachineName;
        foreach (var file in (string[])["/etc/machine-id", "/var/lib/dbus/machine-id"])
        {
            try { if (File.Exists(file)) machine = File.ReadAllText(file).Trim(); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { continue; }
            if (machine.Length > 0) break;
        }
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"Velora {machine} {Environment.UserName}")))[..32];
    }
}
