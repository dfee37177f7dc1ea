using Engine.Interface;
using Engine.Scenes;
using Simulation.Localization;

namespace Client.Startup;

/// <summary>The bar of the loading screen.</summary>
public sealed class ProgressbarScript : Component
{
    private static bool _firstLoadPassed;

    public Slider LevelSlider = null!;
    public Label ProgressValue = null!;
    public Label TipText = null!;

    private int _myProgress;

    /// <param name="progress">Up to 100.</param>
    /// <param name="log">Remember how long it took to get here. Only the first load of a run counts.</param>
    public void SetProgress(int progress, bool log)
    {
        _myProgress = progress;
        LevelSlider.Value = progress / 100f;
        ProgressValue.Text = $"{progress} %";
        GameLoader.MaxAttainedProgress = progress;
        if (log && !_firstLoadPassed) LoadingProgressTimings.Progress(progress);
        if (progress == 100) _firstLoadPassed = true;
    }

    public void IncrementProgress(int increment) => SetProgress(_myProgress + increment, log: false);

    protected override void OnEnabled()
    {
        LocalizationHelper.UpdateLanguageFont(TipText);
        TipText.Text = LocalizationHelper.GetRandomTip();
    }
}
