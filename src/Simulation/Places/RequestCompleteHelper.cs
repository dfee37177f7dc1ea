/*
 * Matches a wanted length against a request's and gives the text for it.
 */
using Simulation.Localization;

namespace Simulation.Places;

/// <summary>Which requests count for contracts, goals and live events.</summary>
public static class RequestCompleteHelper
{
    /// <summary>
    /// A request of length None passes only under Any; a filter outside the enum matches nothing.
    /// </summary>
    public static bool Compare(Length filter, RequestLength length) => filter switch
    {
        Length.Any => true,
        Length.Small => length == RequestLength.Small,
        Length.Medium => length == RequestLength.Medium,
        Length.Large => length == RequestLength.Large,
        _ => false,
    };

    public static string LocalizeCompleteRequestLength(Length filter) => filter switch
    {
        Length.Small => LocalizedTerms.General.SMALL_TEXT,
        Length.Medium => LocalizedTerms.General.MEDIUM_TEXT,
        Length.Large => LocalizedTerms.General.LARGE_TEXT,
        Length.Any => "Any",
        _ => "",
    };

    /// <summary>
    /// Any has the number that None has in RequestLength, so a cast between the two would confuse
    /// them.
    /// </summary>
    public enum Length { Small, Medium, Large, Any }
}
