/*
 * Builds the tab strip and the pages of the cheat panel, and switches between them. AddPages makes
 * a tab and a hidden scroll area for each page, runs the page's fill method and stores the pair in
 * the fields. Tabs reads those fields back as pairs, and ShowTab walks over them to show one page
 * and hide the rest. AddPages has to run before any Show method, because the fields are null until
 * then.
 */
using Client.Widgets;
using Engine.Interface;
using Engine.Scenes;

namespace Client.Cheats;

// Ten pages, of which one is shown.
public sealed partial class CheatConsole
{
    public Tab NoneButton = null!, GeneralButton = null!, ABButton = null!, LocalizationButton = null!;
    public Tab UIButton = null!, SocialButton = null!, EconomyButton = null!;
    public Tab InventoryButton = null!, AudioButton = null!, TutorialButton = null!;

    public SceneObject NoneParentGo = null!, GeneralParentGo = null!, ABParentGO = null!, LocalizationParentGo = null!;
    public SceneObject UIParentGo = null!, SocialParentGo = null!, EconomyParentGo = null!;
    public SceneObject InventoryParentGo = null!, AudioParentGo = null!, TutorialParentGO = null!;

    /// <summary>
    /// Rebuilt at each read, so it follows the fields as they are now. ShowTab reaches only the
    /// pages listed here: a new page needs its pair added, or it stays hidden.
    /// </summary>
    internal (Tab Button, SceneObject Page)[] Tabs =>
    [
        (NoneButton, NoneParentGo), (GeneralButton, GeneralParentGo), (ABButton, ABParentGO),
        (LocalizationButton, LocalizationParentGo), (UIButton, UIParentGo), (SocialButton, SocialParentGo),
        (EconomyButton, EconomyParentGo), (InventoryButton, InventoryParentGo), (AudioButton, AudioParentGo),
        (TutorialButton, TutorialParentGO),
    ];

    public void ShowNoneButton() => ShowTab(NoneButton);
    public void ShowGeneralButton() => ShowTab(GeneralButton);
    public void ShowABButton() => ShowTab(ABButton);
    public void ShowLocalizationButton() => ShowTab(LocalizationButton);
    public void ShowUIButton() => ShowTab(UIButton);
    public void ShowSocialButton() => ShowTab(SocialButton);
    public void ShowEconomyButton() => ShowTab(EconomyButton);
    public void ShowInventoryButton() => ShowTab(InventoryButton);
    public void ShowAudioButton() => ShowTab(AudioButton);
    public void ShowTutorialButton() => ShowTab(TutorialButton);

    private void ShowTab(Tab chosen)
    {
        foreach (var (button, page) in Tabs)
        {
            button.IsChosen = button == chosen;
            // Starts from the object's name and not from the present text, so the underline tags
            // can't pile up. With UIButton chosen, its text becomes "<u>UI</u>" and the nine
            // others go back to their plain names.
            button.Text = button.IsChosen ? $"<u>{button.Object.Name}</u>" : button.Object.Name;
            page.SetActive(button.IsChosen);
        }
    }

    private void AddPages(Spot content)
    {
        var pages = Part.Box(content, "pages").Filling(-ListFrame.ShadowRoom, -ListFrame.ShadowRoom, top: 108);
        // The first row of tabs takes 0 to 46 from the top and the second 52 to 98, which is why
        // the pages begin at 108.
        var line = Part.Row(content, "tabs", 6).Across(Edge.Top, 0, 46);
        (NoneButton, NoneParentGo) = Add("None", ShowNoneButton, FillNone);
        (GeneralButton, GeneralParentGo) = Add("General", ShowGeneralButton, FillGeneral);
        (ABButton, ABParentGO) = Add("AB", ShowABButton, ABTestInventoryConsole.Create);
        (LocalizationButton, LocalizationParentGo) = Add("Localization", ShowLocalizationButton, FillLocalization);
        (UIButton, UIParentGo) = Add("UI", ShowUIButton, FillInterface);

        // Add captures the variable and not its value, so assigning a new row here sends the tabs
        // that follow into it.
        line = Part.Row(content, "tabs", 6).Across(Edge.Top, 52, 46);
        (SocialButton, SocialParentGo) = Add("Social", ShowSocialButton, FillSocial);
        (EconomyButton, EconomyParentGo) = Add("Economy", ShowEconomyButton, FillEconomy);
        (InventoryButton, InventoryParentGo) = Add("Inventory", ShowInventoryButton, FillInventory);
        (AudioButton, AudioParentGo) = Add("Audio", ShowAudioButton, FillAudio);
        (TutorialButton, TutorialParentGO) = Add("Tutorial", ShowTutorialButton, FillTutorial);

        (Tab, SceneObject) Add(string name, Action show, Action<CheatPage> fill)
        {
            var (tab, area) = (Tab.Create(line, null).Stretching().Named(name), ScrollArea.Create(pages, spacing: 8).Filling().Hidden());
            tab.Text = name;
            tab.Clicked.Bind(show);
            // Runs at once, so each page is filled while the panel is built, not when its tab is
            // first opened.
            fill(new(area.Content));
            return (tab, area.Object);
        }
    }
}
