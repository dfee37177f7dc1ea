namespace Simulation.Players;

/// <summary>A balance stops at the end of its range. Whoever adds to one needn't think of that: its setter sees a sum that has run over.</summary>
internal static class Balance
{
    public static int Saturate(int before, int after) => int.CreateSaturating((long)before + unchecked(after - before));
    public static long Saturate(long before, long after) => long.CreateSaturating((Int128)before + unchecked(after - before));
}
