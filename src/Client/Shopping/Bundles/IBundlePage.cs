namespace Client.Shopping.Bundles;

public interface IBundlePage
{
    /// <summary>Tells the page that it is the one in view: it names the dialog, and its keys work.</summary>
    void FocusPage();

    void UnFocusPage();
    void SetPending();
    void ReleasePending();
}
