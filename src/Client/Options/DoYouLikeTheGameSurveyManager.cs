namespace Client.Options;

/// <summary>Shell: asks at some levels whether the player likes the game.</summary>
public sealed class DoYouLikeTheGameSurveyManager : SceneSingleton<DoYouLikeTheGameSurveyManager>
{
    public bool SurveyAnswered { get; set; } = true;
    public bool ShowDYLGSurveyForCurrentLevel => false;

    public void TrySetDYLGObjectConfigurationForLevel(int level) { }
    public void ShowSurveyDialog(bool forceDialog) { }
}
