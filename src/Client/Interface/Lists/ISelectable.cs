namespace Client.Interface.Lists;

/// <summary>A row of a list, of which one at most is the selected one.</summary>
public interface ISelectable
{
    bool IsSelected { get; set; }
}
