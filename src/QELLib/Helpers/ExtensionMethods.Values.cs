/*
 * Answers range questions about times and numbers, maps numbers between ranges, and handles flags
 * of enums generically. The range checks are plain comparisons, so a start that lies after the end
 * matches nothing. FlagsHelper turns an enum into an int with ToInt, combines the bits, and turns
 * the result back with FromInt.
 */
using System.Runtime.CompilerServices;

namespace QELLib.Helpers;

public static partial class ExtensionMethods
{
    public static bool IsBetween(this Timestamp stamp, Timestamp start, Timestamp end) => start <= stamp && stamp <= end;
    public static bool IsBetween(this DateTimeOffset value, DateTimeOffset start, DateTimeOffset end) => start <= value && value <= end;

    public static bool IsBetween(this float num, float lower, float upper, bool inclusive) =>
        inclusive ? lower <= num && num <= upper : lower < num && num < upper;

    public static bool IsWithin(this int value, int minimum, int maximum) => minimum <= value && value <= maximum;
    public static bool IsAlmostEqual(this float a, float b, float precision) => MathF.Abs(a - b) <= precision;

    /// <summary>Leads a number over from one range to another, and beyond it when it lay outside.</summary>
    public static float Remap(this float from, float fromMin, float fromMax, float toMin, float toMax) =>
        (from - fromMin) / (fromMax - fromMin) * (toMax - toMin) + toMin;

    /// <summary>Works on flags that are stored in 32 bits.</summary>
    public static class FlagsHelper
    {
        /// <summary>Whether at least one of the bits is set.</summary>
        public static bool IsSet<T>(T flags, T flag) where T : struct, Enum => (ToInt(flags) & ToInt(flag)) != 0;
        /// <summary>
        /// Changes the caller's variable in place, hence the ref.
        /// </summary>
        public static void Set<T>(ref T flags, T flag) where T : struct, Enum => flags = FromInt<T>(ToInt(flags) | ToInt(flag));
        /// <summary>
        /// Clears only the given bits: 7 without 2 is 7 &amp; ~2 = 5.
        /// </summary>
        public static void Unset<T>(ref T flags, T flag) where T : struct, Enum => flags = FromInt<T>(ToInt(flags) & ~ToInt(flag));

        /// <summary>
        /// Needs no check of its own, since its callers pass the same T through ToInt first.
        /// </summary>
        private static T FromInt<T>(int value) where T : struct, Enum => Unsafe.BitCast<int, T>(value);

        /// <summary>
        /// The type code of an enum is that of its underlying type, so only enums based on int get
        /// through; others throw.
        /// </summary>
        private static int ToInt<T>(T flags) where T : struct, Enum =>
            Type.GetTypeCode(typeof(T)) == TypeCode.Int32
                ? Unsafe.BitCast<T, int>(flags)
                : throw new InvalidCastException($"{typeof(T)} is not stored in 32 bits");
    }
}
