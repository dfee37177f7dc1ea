using Client.Widgets;

namespace Client.Inventories;

/// <summary>An empty page: the contracts have a window of their own.</summary>
public sealed class UIContractsHeadquartersContent : UIHeadquarterContentBase
{
    public static UIContractsHeadquartersContent Create(Frame frame) => Part.Box(frame.Content, "contracts").Filling().Hidden().Object
        .Add(new UIContractsHeadquartersContent { ContentType = UIHeadquartersPanel.HeadquartersContentType.Contracts });

    public override void Init() { }
    public override void Show() { }
    public override void Hide() { }
}
