namespace Client.Services.Platform;

/// <summary>The rights of a service that has to do with advertising over what it learns.</summary>
public interface IAdvertiserSettings
{
    void SetAdvertiserTracking(bool isAllowed);
    void SetDataProcessingOptions(string[] options, int country, int state);
}
