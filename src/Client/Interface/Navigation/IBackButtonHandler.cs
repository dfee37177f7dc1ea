namespace Client.Interface.Navigation;

/// <summary>Something that the back key closes, and that has a say over the HUD and the map while it lies on top.</summary>
public interface IBackButtonHandler
{
    ref GameState GameState { get; }
    bool AllowBackNavigation { get; }

    /// <summary>When it opens, HUD and map stay as the screen below wants them.</summary>
    bool InheritGameState { get; }

    /// <summary>It belongs to the screen below, which closes with it when another screen comes, or a click on the map.</summary>
    bool IsMenu => false;

    /// <summary>Closes it.</summary>
    /// <param name="visualize">False when another screen follows: HUD and map aren't put back in between.</param>
    void NavigateBack(bool visualize = true);

    void Register(bool visualize = true);
    void Unregister(bool visualize = true);
}
