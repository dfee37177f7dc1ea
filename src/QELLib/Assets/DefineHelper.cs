/*
 * Holds two fixed flags: IsRelease is true, and IsEditor keeps the default, false.
 */
namespace QELLib.Assets;

public static class DefineHelper
{
    public static readonly bool IsRelease = true;
    public static readonly bool IsEditor;
}
