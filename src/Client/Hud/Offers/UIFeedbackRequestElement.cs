using Engine.Scenes;
using Simulation.Configuration;
using Simulation.Players;
using Simulation.Rewards;

namespace Client.Hud.Offers;

/// <summary>The key that invites to a survey.</summary>
public sealed class UIFeedbackRequestElement : Component
{
    public bool HasData { get; private set; }

    /// <summary>Only the first one that is switched on counts.</summary>
    public static Surveys.Parameter? FindSurvey() => Parameters.Current.PlayerSurveys.Find(static survey => survey.IsEnabled);

    public static bool CanTriggerFeedback(PlayerData player) => FindSurvey() is { } survey && !player.Survey.Rewarded.Contains(survey);

    public void Set(bool hasData) => HasData = hasData;
    public void ToggleVisibility(bool state) => Object.SetActive(state);
}
