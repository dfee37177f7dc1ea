using Client.Hud;
using Client.Hud.Prompts;
using Simulation.Chat;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Chat;

/// <summary>Shows what other players write and do. Each screen adds what concerns it in a file of its own.</summary>
internal sealed partial class ChatPresenter : IChatPresenter
{
    public void ReferralArrived(string companyName)
    {
        var text = string.Format(
            Texts.Translate("General/FRIEND_REACHED_LEVEL_CLAIM_REWARDS_PARAMS_01"),
            TextSanitizer.EscapeTags(companyName), Parameters.Current.InviteMinimumLevelToClaim);
        UIPromptManager.PromptNotification(
            HeadRoom.Find().Middle, text, updatePos: false, UIPromptBase.MoveDirection.Up,
            showDuration: 1, fadeDuration: 0.75f, moveAmount: new(0, 30), fontSize: 20);
    }
}
