using Client.Interface.Dialogs;
using Client.Widgets;
using Engine.Application;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Services.Pages;

/// <summary>Shows the game's own pages. It belongs to the first scene, so that one can read before one agrees.</summary>
public sealed partial class ReaderDialog : UIDialog<ReaderDialog>
{
    private static readonly Dictionary<string, Page> All = new()
    {
        [PageAddress.Privacy] = new("PRIVACY", Sections: 5),
        [PageAddress.Help] = new("HELP", Sections: 4),
        [PageAddress.Community] = new("COMMUNITY", Sections: 3),
        [PageAddress.About] = new("ABOUT", Sections: 3),
    };

    public Label Title = null!;
    public ScrollArea Area = null!;
    public List<Label> Headings = [];
    public List<Label> Paragraphs = [];

    /// <summary>Holds the key to the support's form.</summary>
    public SceneObject Foot = null!;

    /// <summary>Opens the support's form. Whoever has that form sets it; without one the help page has no key.</summary>
    public static Action? OpenSupportForm { get; set; }

    /// <returns>Whether the address is one of the game's pages.</returns>
    public bool TryOpen(string address)
    {
        if (!All.TryGetValue(address, out var page)) return false;

        Title.Say($"Pages/{page.Name}_TITLE");
        for (var i = 0; i < Headings.Count; i++)
        {
            ShowPart(Headings[i], page, i + 1, "HEAD");
            ShowPart(Paragraphs[i], page, i + 1, "TEXT");
        }
        Foot.SetActive(address == PageAddress.Help && OpenSupportForm is not null);
        Area.MoveToStart();

        FinishAnyShow();
        if (!IsVisible) Show();
        return true;
    }

    public void OnSupportClicked()
    {
        Hide();
        OpenSupportForm?.Invoke();
    }

    protected override void OnDialogCreated() => App.OwnAddresses = static address => Current?.TryOpen(address) == true;

    private static void ShowPart(Label label, Page page, int section, string part)
    {
        label.SetActive(section <= page.Sections);
        if (section > page.Sections) return;
        label.Say(Term.Of(
            $"Pages/{page.Name}_{section}_{part}", TextSanitizer.EscapeTags(App.DataFolder), App.Version, App.Commands.Game, App.Commands.Server));
    }

    private sealed record Page(string Name, int Sections);
}
