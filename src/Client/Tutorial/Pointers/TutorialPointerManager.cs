/*
 * Owns one hand and one arrow and lets at most one of them point at a time. Show hides both and
 * then hands the element to the pointer that the type selects. Hiding also clears each pointer's
 * element, which is what IsPointing looks at.
 */
using Client.Widgets;
using Engine.Scenes;

namespace Client.Tutorial.Pointers;

/// <summary>Shows the hand or the arrow, never both.</summary>
public sealed class TutorialPointerManager : SceneSingleton<TutorialPointerManager>
{
    public TutorialHand Hand = null!;
    public TutorialArrow Arrow = null!;

    public bool IsPointing => Hand.Element.IsAlive() || Arrow.Element.IsAlive();

    /// <summary>Over menus and tooltips, whose keys they may point at.</summary>
    [Screen(ScreenOrder.Prompts)]
    public static TutorialPointerManager Create(Spot parent)
    {
        var all = Part.Box(parent, "pointers").Filling().Object;
        all.Add<YieldToSettings>();
        return all.Add(new TutorialPointerManager { Hand = TutorialHand.Create(all), Arrow = TutorialArrow.Create(all) });
    }

    public TutorialPointer Get(TutorialPointerType type) => type switch
    {
        TutorialPointerType.Hand => Hand,
        TutorialPointerType.Arrow => Arrow,
        _ => throw new ArgumentOutOfRangeException(nameof(type)),
    };

    public void Show(TutorialPointerType type, TutorialElement element)
    {
        // Hiding removes a shown effector that has IsDestroyOnHide, so the element passed in must
        // not be that one. TutorialElementEntity therefore hides first and gets its effector
        // afterwards.
        Hide();
        Get(type).Show(element);
    }

    public void Hide()
    {
        Arrow.Hide();
        Hand.Hide();
    }
}
