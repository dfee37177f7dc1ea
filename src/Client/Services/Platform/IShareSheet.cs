namespace Client.Services.Platform;

/// <summary>Lets the player pass a text on.</summary>
public interface IShareSheet
{
    void Share(string title, string subject, string text);
}
