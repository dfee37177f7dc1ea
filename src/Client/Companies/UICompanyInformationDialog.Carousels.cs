/*
 * Runs the four carousels that choose the logo's colours, illustration and background. Each one
 * shows a catalog list in the same order, so a row's index is also the index of its part. When
 * another item comes nearest the middle, SelectItem puts its part on the preview and updates the
 * confirm button. TurnCarouselsToPreview sets the carousels up on first use and turns them to the
 * player's logo, while RandomizeSelections rolls them one after another.
 */
using Client.Sounds;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Sounds;

namespace Client.Companies;

// The four parts of the logo. What stands in the middle of a carousel is chosen.
public sealed partial class UICompanyInformationDialog
{
    private const float NewDistance = 72, RecycleDistance = 144, RollDelay = 0.1f;

    public RecyclingList IllustrationColorView = null!;
    public RecyclingList IllustrationView = null!;
    public RecyclingList BackgroundView = null!;
    public RecyclingList BackgroundColorView = null!;

    private static Parameters.CompanyLogoInfo Catalog => Parameters.Current.CompanyLogo;

    /// <summary>The first name and its logo cost nothing, whatever comes up.</summary>
    public void RandomizeSelections() => StartRoutine(RollViewsSequentially(RollDelay, allowPremium: Player.HasGeneratedCompanyName));

    public IEnumerator<Wait?> RollViewsSequentially(float delayInBetween, bool allowPremium)
    {
        // Confirming is held back until all four carousels have been given their new part.
        ConfirmButton.Button.Interactable = false;
        // Roll turns the carousel before it returns the wait, so with a delay of 0.1 the four
        // start at about 0, 0.1, 0.2 and 0.3 seconds, and the button comes back at about 0.4.
        yield return Roll(IllustrationColorView, Catalog.ForegroundColors.ConvertAll(static part => part.Price.Amount == 0));
        yield return Roll(IllustrationView, Catalog.Illustrations.ConvertAll(static part => part.Price.Amount == 0));
        yield return Roll(BackgroundView, Catalog.Backgrounds.ConvertAll(static part => part.Price.Amount == 0));
        yield return Roll(BackgroundColorView, Catalog.BackgroundColors.ConvertAll(static part => part.Price.Amount == 0));
        ConfirmButton.Button.Interactable = true;

        Wait Roll(RecyclingList view, List<bool> areFree)
        {
            // Collects positions, not parts: with free, paid, free and no premium allowed, this
            // gives 0 and 2. If nothing is allowed, the next line draws from all positions.
            var allowed = Enumerable.Range(0, areFree.Count).Where(index => allowPremium || areFree[index]).ToList();
            view.SnapTo(allowed.Count > 0 ? allowed.GetRandomElement() : Dice.Shared.Range(0, areFree.Count));
            return Wait.Seconds(delayInBetween);
        }
    }

    private static void TurnTo(RecyclingList view, int index)
    {
        // Clears the earlier snap target before the redraw, so that it can't compete with the
        // position set below.
        view.ClearSnapData();
        view.Redraw();
        view.SnapTo(index, atOnce: true);
    }

    private void InitCarousels()
    {
        Init(IllustrationColorView, Catalog.ForegroundColors, PreviewElement.SetForegroundColor,
            (item, color) => item.SetColorItemData(color, Player.CompanyLogoOwnedParts.ForegroundColors));
        Init(IllustrationView, Catalog.Illustrations, PreviewElement.SetIllustrationSprite, (item, sign) => item.SetIllustrationItemData(sign));
        Init(BackgroundView, Catalog.Backgrounds, PreviewElement.SetBackgroundSprite, (item, shape) => item.SetBackgroundItemData(shape));
        Init(BackgroundColorView, Catalog.BackgroundColors, PreviewElement.SetBackgroundColor,
            (item, color) => item.SetColorItemData(color, Player.CompanyLogoOwnedParts.BackgroundColors));
    }

    /// <summary>
    /// Ties one carousel to one list of parts: bind fills an item that comes into view, and wear
    /// puts the chosen part on the preview. Call it once for each view, since each call adds
    /// another SelectItem handler.
    /// </summary>
    private void Init<T>(RecyclingList view, List<T> parts, Action<T> wear, Action<UILoopListItemCompanyLogo, T> bind)
    {
        view.Init(parts.Count, CreateItem, NewDistance, RecycleDistance);
        view.NearestChanged.Add(SelectItem);

        ListItem? CreateItem(RecyclingList list, int index)
        {
            // An index of -1 or of parts.Count lies just past an end; null tells the list that
            // there is no item.
            if (index < 0 || index >= parts.Count || list.NewItem() is not { } item) return null;

            bind(item.Get<UILoopListItemCompanyLogo>()!, parts[index]);
            return item;
        }

        void SelectItem(ListItem item)
        {
            // Plays only if there is a Tweener and it is at rest, so selections made while it runs
            // stay silent.
            if (Tweener is { IsTweening: false }) AudioManager.Current?.PlayOneShot(UIAudioTypes.MenuSwipeRight);
            wear(parts[item.Row]);
            UpdateConfirmButton();
        }
    }

    private void TurnCarouselsToPreview()
    {
        // A count of 0 means the carousels haven't been set up yet. The check keeps later calls
        // from adding the handlers a second time.
        if (IllustrationView.Count == 0) InitCarousels();
        var logo = Player.CompanyLogo;
        // Parts are matched by ID, so the logo's part needn't be the same object as the one in the
        // catalog.
        TurnTo(IllustrationColorView, Catalog.ForegroundColors.FindIndex(part => part.ID == logo.ForegroundColor?.ID));
        TurnTo(IllustrationView, Catalog.Illustrations.FindIndex(part => part.ID == logo.Illustration?.ID));
        TurnTo(BackgroundView, Catalog.Backgrounds.FindIndex(part => part.ID == logo.Background?.ID));
        TurnTo(BackgroundColorView, Catalog.BackgroundColors.FindIndex(part => part.ID == logo.BackgroundColor?.ID));
    }
}
