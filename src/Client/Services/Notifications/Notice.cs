namespace Client.Services.Notifications;

/// <summary>Something that the player is to be told at a certain time.</summary>
public sealed class Notice
{
    public string Title = "";
    public string Text = "";
    public Timestamp FireTime;

    /// <summary>A <see cref="NotificationManager.PushNotification"/> as JSON.</summary>
    public string Data = "";
}
