/*
 * Names three panel widths, each member's number being the width itself.
 */
namespace Client.PanelKit;

public enum QelLibUIWidthPanelType { Small = 500, Medium = 700, Large = 900 }
