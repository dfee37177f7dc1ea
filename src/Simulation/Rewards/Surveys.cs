using Simulation.Configuration;
using Simulation.Localization;
using Simulation.Players;
using Simulation.Protocol.Payloads;
using Types = Simulation.Protocol.SimulatonDataPacketTypes;

namespace Simulation.Rewards;

/// <summary>Questions to the player that pay a reward, once.</summary>
public static class Surveys
{
    private const string Prefix = "survey";

    /// <summary>The survey that a message to the support answers, if it does.</summary>
    public static Parameter? FindAnsweredBy(string? message) =>
        message?.Split([' ', '\n'], 3) is [Prefix, var id, ..] && Find(id) is { IsEnabled: true } survey ? survey : null;

    public static Parameter? Find(string id) => Parameters.Current.PlayerSurveys.Find(survey => survey.ID == id);

    /// <summary>Each end gives the reward by itself; the server also tells the client to.</summary>
    public static void Reward(PlayerData player, Parameter survey)
    {
        if (!player.Survey.Rewarded.Add(survey))
        {
            player.LogNoTrace("survey already rewarded");
            return;
        }

        player.LogNoTrace("survey rewarding");
        var reward = survey.RewardContainer.Reward;
        if (player.IsClient)
        {
            Presenters.Surveys.Completed(LocalizedTerms.General.SURVEY_THX_TITLE, LocalizedTerms.General.SURVEY_THX_TEXT, reward);
            return;
        }
        reward.GiveReward(player.Sandbox!, isPurchase: false);
        player.Sandbox!.SendEvent.Send(Types.PlayerSurveyCompletion, new IDParam<string> { ID = survey.ID });
    }

    public class Parameter
    {
        public string ID = "";
        public bool IsEnabled;
        public RewardParameters.RewardContainer RewardContainer = new();
        public string URLBase = "";

        public void Open() => Presenters.Surveys.Opened(this);

        /// <summary>As a message to the support that says nothing of the player's machine.</summary>
        public void Send(PlayerData player, string answers) => player.Sandbox!.SendEvent.SupportMessage(new()
        {
            MessageContent = $"{Prefix} {ID}\n{answers}",
            CurrentNotes = "",
            DeviceModel = "",
            EmailAddress = "",
            GameVersion = "",
            Installation = "",
            MaxNotesEver = "",
            OsVersion = "",
            Region = "",
        });
    }

    /// <summary>The surveys that a player has answered. Those that the game no longer has are forgotten.</summary>
    public class Data(Data.Serialized? data)
    {
        public HashSet<Parameter> Rewarded { get; } = [.. (data?.Rewarded ?? []).Select(Find).OfType<Parameter>()];

        public class Serialized
        {
            public List<string>? Rewarded;

            public Serialized() { }
            public Serialized(Data master) => Rewarded = [.. master.Rewarded.Select(survey => survey.ID)];
        }
    }
}
