namespace Client.Sequences;

/// <summary>Leads a player who was away to what has been finished meanwhile. Not there yet.</summary>
public static class ReturnExperienceHandler
{
    public static bool IsActive => false;
}
