/*
 * Shows one place in the row of boosters, filled or empty. SetItemData gives it a booster or null,
 * and a click opens the panel's context menu through DisplayContextMenu. UpdateTimer then renews
 * the remaining time in that menu, and when the booster has run out it has the alliance page fill
 * its places again.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Running;
using Engine.Scenes;
using Simulation.Alliances.Boosts;
using Simulation.Localization;
using Simulation.Model;

namespace Client.Alliances;

/// <summary>The place of a running booster. A click tells what it does, and for how long yet.</summary>
public sealed class UILoopListItemAllianceActiveBooster : Component
{
    public StagePicture Running = null!;

    /// <summary>
    /// Null for an empty place, on which DisplayContextMenu does nothing.
    /// </summary>
    private IAllianceBooster? _booster;

    private static UIAlliancesContextMenu ContextMenu => UIAlliancesPanel.Instance.ContextMenu;

    public void SetItemData(IAllianceBooster? activeBooster)
    {
        _booster = activeBooster;
        Running.Picture.Sprite = activeBooster?.GetSprite();
        Running.SetActive(activeBooster is not null);
    }

    public void DisplayContextMenu()
    {
        if (_booster is not { } booster) return;

        var name = Term.Of(booster.BoosterBaseInfo.NameLocalization, booster.Level);
        ContextMenu.Show(new() { Target = Get<UiRect>(), MessageText = name.Text, MessageSubText = Describe(booster) });
        // The places share one menu, so the countdown of an earlier click is stopped before it can
        // write beside the new one. Starting comes after Show, because the loop ends at once
        // unless the menu is visible at this place.
        ContextMenu.StopRoutines();
        ContextMenu.StartRoutine(UpdateTimer(booster));
    }

    public static UILoopListItemAllianceActiveBooster Create(Spot parent)
    {
        var field = Part.Plate(parent, "field");
        // The pale sign belongs to the field and not to Running, so it stays when an empty place
        // hides its picture.
        Part.Sign(field, "RocketLaunch").Covering(0.5f).Tinted(Palette.SoftSign.WithAlpha(0.3f));
        var item = new UILoopListItemAllianceActiveBooster { Running = StagePicture.Create(field, Tone.Gold, zoom: 0.8f).Filling() };
        item.Running.Clickable(item.DisplayContextMenu);
        return field.Object.Add(item);
    }

    private static string Describe(IAllianceBooster booster)
    {
        var left = (booster.End - Timekeeper.CurrentPhysicsStamp).ToStringLocalizedReadableShortPartial();
        var effect = booster.BoosterLevelInfo?.GetShortDescriptionTranslation();
        return $"<sprite=4>{Term.Of("Alliance/BOOSTER_TOOLTIP_DURATION_PARAMS_0", left)}\n<sprite=5>{effect}";
    }

    private IEnumerator<Wait?> UpdateTimer(IAllianceBooster booster)
    {
        // Ends as soon as the menu closes or moves to another target, so that it doesn't overwrite
        // the text shown there.
        while (ContextMenu.IsVisible && ContextMenu.IsSameTarget(Get<UiRect>()))
        {
            if (booster.End < Timekeeper.CurrentPhysicsStamp)
            {
                UIAlliancesPanel.Instance.MyAllianceView.RefreshActiveBoosters();
                ContextMenu.Hide();
                yield break;
            }

            ContextMenu.InfoSubText.Text = Describe(booster);
            yield return Wait.Seconds(1);
        }
    }
}
