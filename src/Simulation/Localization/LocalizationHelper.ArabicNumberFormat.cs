namespace Simulation.Localization;

public static partial class LocalizationHelper
{
    /// <summary>How a language that counts in thousands shortens big numbers: "12K", "12 k", "12 thousand".</summary>
    public enum ArabicNumberFormat { None, Character, Short, Full }
}
