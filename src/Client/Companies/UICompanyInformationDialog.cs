using Client.Interface.Dialogs;

namespace Client.Companies;

/// <summary>Shell: the company's name and logo.</summary>
public sealed partial class UICompanyInformationDialog : UIDialog<UICompanyInformationDialog>;
