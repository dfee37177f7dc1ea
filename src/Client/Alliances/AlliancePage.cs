using Client.Interface.ContextMenus;
using Client.Interface.Tooltips;
using Client.Sounds;
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;
using Simulation.Alliances;
using Simulation.Configuration;
using Simulation.Events;
using Simulation.Localization;
using Simulation.Model;
using Simulation.Players;
using Simulation.Sounds;

namespace Client.Alliances;

/// <summary>One view of the alliances' panel or of their dialog. It is filled whenever it comes into sight.</summary>
public abstract class AlliancePage : Component
{
    protected static UIAlliancesPanel Panel => UIAlliancesPanel.Instance;
    protected static UIAlliancesDialog Dialog => UIAlliancesDialog.Instance;
    protected static UIAlliancesContextMenu ContextMenu => Panel.ContextMenu;
    protected static SandboxEventSender Send => SandboxData.Client!.SendEvent;
    protected static Parameters Rules => Parameters.Current;

    /// <summary>A field that is being written in ends with the game, after its world.</summary>
    protected static bool HasWorld => SandboxData.Client is not null;

    /// <summary>None without an alliance.</summary>
    protected static AllianceMemberData? OwnSeat => AllianceData.Client?.Members.GetValueOrDefault(PlayerData.Client!.ID);

    /// <summary>Adds a hidden page as large as its parent.</summary>
    protected static T CreatePage<T>(Spot parent, T page) where T : AlliancePage =>
        Part.Box(parent, typeof(T).Name).Filling().Hidden().Object.Add(page);

    protected static void Explain(Component key, string text, UIPivot side = UIPivot.Top) => ContextMenu.Explain(key, text, side);

    /// <summary>The second click, for what costs something or can't be undone.</summary>
    protected static void AskToConfirm(Component key, Action confirmed, UIPivot side = UIPivot.Top) => ContextMenu.Show(new()
    {
        Target = key.Get<UiRect>(),
        Pivot = side,
        GreenButtonText = Texts.Translate("General/CONFIRM_PURCHASE_TITLE"),
        GreenButtonAction = () =>
        {
            ContextMenu.Hide();
            confirmed();
        },
    });

    /// <summary>Gives a key its one action, instead of what it did before.</summary>
    protected static void Offer(Key key, Action? action, Tone tone = Tone.Green)
    {
        (key.Tone, key.Button.Interactable) = (tone, action is not null);
        UIContextMenuBase.ActionToButton(key.Button, action);
    }

    /// <summary>Turns a key grey. A click on it shows the reason; without one it takes no clicks.</summary>
    protected static void Refuse(Key key, Term? reason = null) => Offer(key, reason is null ? null : () => Explain(key, reason.Text), Tone.Grey);

    protected static void Play(UIAudioTypes sound) => AudioManager.Current?.PlayOneShot(sound);
}
