/*
 * The choice that ToggleGrayout keeps, so that ReapplyGrayout can repeat it.
 */
namespace Client.Country;

public sealed partial class GrayoutHelper
{
    public enum AppliesTo { Both, OldOnly, NewOnly }
}
