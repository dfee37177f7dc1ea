/*
 * Gives the script tests an empty list of alliance rows.
 */
namespace Server.Tests;

public sealed partial class ScriptTests
{
    private static Row[] AlliancesRows() => [];
}
