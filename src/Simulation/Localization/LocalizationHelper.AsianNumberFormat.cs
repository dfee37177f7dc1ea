namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    /// <summary>How a language that counts in ten thousands shortens big numbers: with every unit spelled out, or with digits between the large ones.</summary>
    public enum AsianNumberFormat { None, Short, MixNumbers }
}
