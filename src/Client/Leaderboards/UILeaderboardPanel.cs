using Client.Interface.Dialogs;

namespace Client.Leaderboards;

/// <summary>Shell: the boards.</summary>
public sealed partial class UILeaderboardPanel : UIDialog<UILeaderboardPanel>;
