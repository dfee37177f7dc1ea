/*
 * Gives the script tests an empty list of cheat rows.
 */
namespace Server.Tests;

public sealed partial class ScriptTests
{
    private static Row[] CheatsRows() => [];
}
