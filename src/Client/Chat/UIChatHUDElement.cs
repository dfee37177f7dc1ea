/*
 * Ties the chat element to HUDLock with the configured unlock level and the translated chat name.
 */
using Client.Hud.Icons;
using Simulation.Configuration;
using Simulation.Localization;

namespace Client.Chat;

public sealed class UIChatHUDElement : HUDLock<UIChatHUDElement>
{
    public override int AllowedLevel => Parameters.Current.Chat.UnlockPlayerLevel;
    public override string RestrictedName => Texts.Translate("General/CHAT_TEXT");
}
