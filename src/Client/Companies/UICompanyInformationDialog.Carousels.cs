using Client.Sounds;
using Engine.Interface;
using Engine.Running;
using Simulation.Configuration;
using Simulation.Players;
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

    /// <summary>No surprise costs notes: only parts that the company has.</summary>
    public void RandomizeSelections() => StartRoutine(RollViewsSequentially(RollDelay, allowPremium: false));

    public IEnumerator<Wait?> RollViewsSequentially(float delayInBetween, bool allowPremium)
    {
        var owned = Player.CompanyLogoOwnedParts;
        ConfirmButton.Button.Interactable = false;
        yield return Roll(IllustrationColorView, Catalog.ForegroundColors.ConvertAll(part => part.Price.Amount == 0 || owned.ForegroundColors.Contains(part.ID)));
        yield return Roll(IllustrationView, Catalog.Illustrations.ConvertAll(part => part.Price.Amount == 0 || owned.Illustrations.Contains(part.ID)));
        yield return Roll(BackgroundView, Catalog.Backgrounds.ConvertAll(part => part.Price.Amount == 0 || owned.Backgrounds.Contains(part.ID)));
        yield return Roll(BackgroundColorView, Catalog.BackgroundColors.ConvertAll(part => part.Price.Amount == 0 || owned.BackgroundColors.Contains(part.ID)));
        ConfirmButton.Button.Interactable = true;

        Wait Roll(RecyclingList view, List<bool> areOwned)
        {
            var allowed = Enumerable.Range(0, areOwned.Count).Where(index => allowPremium || areOwned[index]).ToList();
            view.SnapTo(allowed.Count > 0 ? allowed.GetRandomElement() : Dice.Shared.Range(0, areOwned.Count));
            return Wait.Seconds(delayInBetween);
        }
    }

    private static void TurnTo(RecyclingList view, int index)
    {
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

    private void Init<T>(RecyclingList view, List<T> parts, Action<T> wear, Action<UILoopListItemCompanyLogo, T> bind)
    {
        view.Init(parts.Count, CreateItem, NewDistance, RecycleDistance);
        view.NearestChanged.Add(SelectItem);

        ListItem? CreateItem(RecyclingList list, int index)
        {
            if (index < 0 || index >= parts.Count || list.NewItem() is not { } item) return null;

            bind(item.Get<UILoopListItemCompanyLogo>()!, parts[index]);
            return item;
        }

        void SelectItem(ListItem item)
        {
            if (Tweener is { IsTweening: false }) AudioManager.Current?.PlayOneShot(UIAudioTypes.MenuSwipeRight);
            wear(parts[item.Row]);
            UpdateConfirmButton();
        }
    }

    private void TurnCarouselsToPreview()
    {
        if (IllustrationView.Count == 0) InitCarousels();
        var logo = Player.CompanyLogo;
        TurnTo(IllustrationColorView, Catalog.ForegroundColors.FindIndex(part => part.ID == logo.ForegroundColor?.ID));
        TurnTo(IllustrationView, Catalog.Illustrations.FindIndex(part => part.ID == logo.Illustration?.ID));
        TurnTo(BackgroundView, Catalog.Backgrounds.FindIndex(part => part.ID == logo.Background?.ID));
        TurnTo(BackgroundColorView, Catalog.BackgroundColors.FindIndex(part => part.ID == logo.BackgroundColor?.ID));
    }
}
