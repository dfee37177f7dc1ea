using System.Security.Cryptography;
using System.Text;
using Engine.Application;
using Engine.Storage;

namespace Simulation.Protocol;

/// <summary>
/// Tells whether two builds have the same code and tables for what both ends compute. If not, their worlds would drift apart, also with
/// the same <see cref="SimulatorProtocol.SimulationVersion"/>. The same sources have the same mark, whoever builds them, where and for what system.
/// </summary>
public static class BuildMark
{
    private const int Length = 12;

    private static readonly string Mark = Compute();

    /// <summary>The program's version with the mark behind it, as a client names it when it logs in.</summary>
    public static string Version { get; } = $"{App.Version}+{Mark}";

    /// <param name="version">As the other end names it.</param>
    public static bool IsOf(string? version) => version?.Split('+') is [_, var mark] && mark == Mark;

    private static string Compute()
    {
        using var all = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        using var code = new StreamReader(typeof(BuildMark).Assembly.GetManifestResourceStream("code.hashes")!);
        // Each system lists its files in an order of its own.
        foreach (var file in code.ReadToEnd().Split('\n', StringSplitOptions.TrimEntries).Order(StringComparer.Ordinal))
            all.AppendData(Encoding.ASCII.GetBytes(file));
        // Nor does each end its lines in the same way.
        foreach (var table in AssetFolder.Find()?.ReadTables("data") ?? []) all.AppendData(Array.FindAll(table, static letter => letter != '\r'));
        return Convert.ToHexStringLower(all.GetHashAndReset())[..Length];
    }
}
