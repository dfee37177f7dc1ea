/*
 * Builds the parts that reward dialogs share and lays out their cards. Furnish fills the dialog's
 * fields and only then adds it to the holder of the frame. LayOutCards works out rows and scale
 * from Rewards, which must be filled by then, and hands each card to LayOut, which sets its place
 * and puts its body where the flight begins.
 */
using Client.Widgets;
using Engine.Interface;

namespace Client.Rewards;

public abstract partial class RewardDialogBase
{
    private const int MostInOneRow = 4, MostAtFullSize = 7;
    private const float CardPitch = 244, RowPitch = 330;

    /// <summary>Builds glow, cards, hint and keys into a frame of the kind "show", and puts the dialog on it.</summary>
    protected static T Furnish<T>(Frame frame, T dialog) where T : RewardDialogBase
    {
        (frame.Holder.Name, dialog.Parent, dialog.Background) = (typeof(T).Name, frame.Object, frame.Beside!.Get<Graphic>()!);
        frame.Beside.Clicked.Bind(dialog.Tap);
        frame.Beside.IsForPointer = true;
        dialog.SuperGlow = Part.Picture(frame.Content, "rays").Centered(1900, 1900).Tinted(Color.White.WithAlpha(0.4f)).Turning(-5).Hidden();
        dialog.RewardItemTemplate = PlayerLevelUnlockItem.Create(Part.Box(frame.Content, "cards").At(Alignment.MiddleCenter, 0, 6, 1920, 750));
        dialog.TapToContinueText = TextStyle.Large.Write(frame.Content, alignment: Alignment.MiddleCenter).Edged(Tone.Blue)
            .Across(Edge.Top, RewardBoostKey.KeysTop, RewardBoostKey.KeysHeight);
        (dialog.AdButton, dialog.AdBannerText, dialog.FinalOKButton) = RewardBoostKey.CreateBesideMainKey(frame, "General/OK_TEXT");
        dialog.AdButton.Calling(dialog.OnAdButtonTapped);
        return frame.Holder.Add(dialog);
    }

    /// <summary>Up to four in one row; more in two, with the larger half below.</summary>
    protected void LayOutCards()
    {
        // Integer division leaves the odd card below: 5 cards give 2 above and 3 below.
        var above = Rewards.Count > MostInOneRow ? Rewards.Count / 2 : 0;
        var below = Rewards.Count - above;
        // Cards shrink only when a row has more than seven: 15 cards give rows of 7 and 8, and a
        // scale of 0.875. With no cards the float division gives infinity, which Min turns into 1.
        var scale = MathF.Min(1, (float)MostAtFullSize / below);
        // Centres the row on zero: two cards get -0.5 and 0.5, which is 122 to either side at full
        // size.
        for (var i = 0; i < above; i++) LayOut(Rewards[i], new(i - (above - 1) / 2f, 0.5f), scale);
        for (var i = 0; i < below; i++) LayOut(Rewards[above + i], new(i - (below - 1) / 2f, above > 0 ? -0.5f : 0), scale);
        TapToContinueText.Say("Rewards/TURN_THE_CARDS");
    }

    private void LayOut(PlayerLevelUnlockItem card, Vector2 place, float scale)
    {
        card.Touchable.Rect.AnchoredPosition = new Vector2(place.X * CardPitch, place.Y * RowPitch) * scale;
        card.Object.LocalScale = Vector3.One * scale;
        // Hits have to be switched on again before the pointer can turn the card.
        card.Touchable.TakesHits = false;
        card.SetElementStates(false);
        card.SetActive(true);
        // Reads the position set above, so it must come after it. The body starts on the opposite
        // side and twice as far out: a card at 300 sends its body off from -600.
        card.CardParent.Position = new(-2 * Object.Position.X, Dice.Shared.Range(-400, -200), 0);
    }
}
