/*
 * Finds how an attribute differs between levels and words the difference as text. HasValueChange
 * searches onward through a whole list of levels, while the GetDeltaChange methods compare just
 * the two levels they are given. These take the raw difference from GetDeltaChangeNumeric, write
 * its absolute amount in their own format and leave the sign to WithSign. Everything here is
 * static and keeps no state.
 */
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.EntityDialogs;

// Compares a value with that of later levels.
public abstract partial class UIDataDialog<T>
{
    /// <param name="changeOnNextLevel">Then the level needn't be named.</param>
    /// <param name="param0">The value, as it's to be read.</param>
    /// <param name="param1">The level that brings it.</param>
    public static string GetNextText(bool changeOnNextLevel, object param0, object param1) => string.Format(
        changeOnNextLevel ? LocalizedTerms.General.VALUE_ON_NEXT_LEVEL_PARAM_0 : LocalizedTerms.General.VALUE_ON_SOME_LEVEL_PARAMS_01, param0, param1);

    /// <summary>Finds the first later level at which a value is another. Without one the level is -1.</summary>
    public static bool HasValueChange<TLevel, TValue>(
        IReadOnlyList<TLevel> levelInfos, TLevel currentLevel, Func<TLevel, TValue> fieldSelector, out int nextLevel, out TValue nextValue)
        where TLevel : Parameters.LevelInfo<TLevel> where TValue : struct
    {
        (nextLevel, nextValue) = (-1, default);
        // At the top level nothing can follow, so the caller gets false with -1 and the default
        // value.
        if (currentLevel.NextLevel is null) return false;

        var present = fieldSelector(currentLevel);
        // The list must be in order of level, with level 1 at index 0. From level 3, Skip(2)
        // begins at level 3 itself, whose value equals the present one and is passed over.
        foreach (var level in levelInfos.Skip(currentLevel.Level - 1))
        {
            var value = fieldSelector(level);
            // Levels that keep the value are skipped: with 10, 10 and 15, a search from level 1
            // answers level 3 and 15.
            if (value.Equals(present)) continue;
            (nextLevel, nextValue) = (level.Level, value);
            return true;
        }
        return false;
    }

    /// <summary>
    /// Without a next level the difference is 0, which WithSign later turns into an empty text.
    /// </summary>
    public static int GetDeltaChangeNumeric<TLevel>(TLevel currentLevelInfo, TLevel? nextLevelInfo, Func<TLevel, int> fieldSelector) where TLevel : class =>
        nextLevelInfo is null ? 0 : fieldSelector(nextLevelInfo) - fieldSelector(currentLevelInfo);

    public static float GetDeltaChangeNumeric<TLevel>(TLevel currentLevelInfo, TLevel? nextLevelInfo, Func<TLevel, float> fieldSelector) where TLevel : class =>
        nextLevelInfo is null ? 0 : fieldSelector(nextLevelInfo) - fieldSelector(currentLevelInfo);

    public static string GetDeltaChange<TLevel>(TLevel currentLevelInfo, TLevel? nextLevelInfo, Func<TLevel, int> fieldSelector, out bool changed)
        where TLevel : class
    {
        var delta = GetDeltaChangeNumeric(currentLevelInfo, nextLevelInfo, fieldSelector);
        return WithSign(delta, $"{Math.Abs(delta)}", out changed);
    }

    public static string GetDeltaChange<TLevel>(TLevel currentLevelInfo, TLevel? nextLevelInfo, Func<TLevel, float> fieldSelector, out bool changed)
        where TLevel : class
    {
        var delta = GetDeltaChangeNumeric(currentLevelInfo, nextLevelInfo, fieldSelector);
        // The amount goes in without its sign, as WithSign puts that in front: from 4 to 2.5 the
        // delta is -1.5 and the text a minus and 1.5, with the decimal mark of the player's
        // language.
        return WithSign(delta, MathF.Abs(delta).ToString("F1", LocalizationHelper.LanguageCulture), out changed);
    }

    /// <summary>Describes the change of a value in seconds.</summary>
    public static string GetDeltaChangeTime<TLevel>(TLevel currentLevelInfo, TLevel? nextLevelInfo, Func<TLevel, float> fieldSelector, out bool changed)
        where TLevel : class
    {
        var delta = GetDeltaChangeNumeric(currentLevelInfo, nextLevelInfo, fieldSelector);
        return WithSign(delta, QelTimespan.FromSeconds(MathF.Abs(delta)).ToString(), out changed);
    }

    private static string WithSign(float delta, string amount, out bool changed)
    {
        // A delta of 0 drops the amount, so an unchanged value yields an empty text and not "+0".
        changed = delta != 0;
        return changed ? (delta > 0 ? "+" : "-") + amount : "";
    }
}
