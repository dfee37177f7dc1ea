namespace Client.Sequences;

/// <summary>Hands over what a town pays for its request. Not there yet.</summary>
public static class RequestCompletedSequence
{
    public static bool IsActive => false;
}
