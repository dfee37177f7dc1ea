namespace Client.Services.Platform;

/// <summary>What a service that has to do with advertising may do with what it learns.</summary>
public interface IAdvertiserSettings
{
    void SetAdvertiserTracking(bool isAllowed);
    void SetDataProcessingOptions(string[] options, int country, int state);
}
