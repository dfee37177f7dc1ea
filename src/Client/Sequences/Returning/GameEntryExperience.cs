/*
 * Covers the country with the loading illustration and fades it out. Play asks for the sprite,
 * FadeOut starts the tween, and the tween's end calls EndSequence. A failed load ends the element
 * too, so the chain can't get stuck on a missing picture.
 */
using Client.Interface.Controls.Fitting;
using Client.Startup;
using Client.Widgets;
using Engine.Interface;
using Engine.Logs;
using Engine.Pictures;
using Engine.Tweening;
using Simulation.Catalog;

namespace Client.Sequences.Returning;

/// <summary>The picture of the loading screen gives way to the country. It always plays, so that the chain and its payment always do.</summary>
public sealed class GameEntryExperience : BaseReturnExperienceElement
{
    public Image BackgroundImage = null!;
    public float FadeDuration = 1;

    public static GameEntryExperience Create(Spot parent)
    {
        var all = Part.Box(parent, nameof(GameEntryExperience)).Filling().Hidden();
        var size = UILoadingScreen.IllustrationSize;
        var picture = Part.Slot(all).Centered(size.X, size.Y);
        // The scaler needs a canvas to measure against, so one is added to the parent when none
        // lies above.
        var canvas = all.Object.GetAbove<UiCanvas>() ?? parent.Object.Add<UiCanvas>();
        picture.Object.Add(new LoadingScreenImageScaler { ParentCanvas = canvas, ImageSize = size });
        return all.Object.Add(new GameEntryExperience { BackgroundImage = picture });
    }

    public override bool IsSequenceValid() => true;

    protected override void Play(bool filterRequests, bool disableCameraDragging)
    {
        Logger.Log("GameEntryExperience BeginSequence");
        // The object stays inactive until the sprite has come; after a failure EndSequence
        // therefore skips Leave.
        AssetManager.Instance.Resource.GetSprite(ResourceSprites.GameIllustration, FadeOut, failure =>
        {
            Log.Error(failure);
            EndSequence();
        });
    }

    protected override void Leave() => BackgroundImage.Sprite = null;

    /// <summary>
    /// Starts at the loading screen's present alpha: at 0.4 the picture fades from 0.4 to 0, and
    /// without an active screen it starts invisible.
    /// </summary>
    private void FadeOut(Sprite illustration)
    {
        // It must not come back once the country has shown through.
        var left = UIManagerClientBackend.Current?.LoadingScreen is { IsActive: true } screen ? screen.CanvasGroup.Alpha : 0;
        (BackgroundImage.Sprite, BackgroundImage.Color) = (illustration, Color.White.WithAlpha(left));
        Object.SetActive(true);
        BackgroundImage.FadeTo(0, FadeDuration).OnComplete(EndSequence);
    }
}
