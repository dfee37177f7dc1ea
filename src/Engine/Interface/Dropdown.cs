using Engine.Pointing;
using Engine.Scenes;

namespace Engine.Interface;

/// <summary>Shows the chosen one of several texts, and all of them after a click.</summary>
public sealed class Dropdown : Control, IPointerClick
{
    private readonly List<Button> _rows = [];

    /// <summary>Shows the chosen text.</summary>
    public Label Caption = null!;

    /// <summary>Everything that appears after a click.</summary>
    public SceneObject Choice = null!;

    /// <summary>Copied for each text, which its label shows.</summary>
    public Button RowTemplate = null!;

    public List<string> Options = [];

    /// <summary>The place of the chosen text, or -1 while there are none.</summary>
    public int Value
    {
        get;
        set
        {
            value = Options.Count == 0 ? -1 : Math.Clamp(value, 0, Options.Count - 1);
            var isChange = field != value;
            field = value;
            ShowCaption();
            if (isChange) ValueChanged.Raise(value);
        }
    } = -1;

    public Signal<int> ValueChanged { get; } = new();

    /// <summary>Takes other texts; the choice stays at its place as far as there is one.</summary>
    public void SetOptions(IEnumerable<string> options)
    {
        Options = [.. options];
        Close();
        Value = Math.Max(0, Value);
    }

    public void OnPointerClick(PointerEvent e) => Activate();

    public void Open()
    {
        RowTemplate.Object.SetActive(false);
        for (var i = 0; i < Options.Count; i++) _rows.Add(CreateRow(i));
        Choice.SetActive(true);
        Object.ToFront();
    }

    public void Close()
    {
        foreach (var row in _rows)
            if (row.IsAlive()) row.Object.Destroy();
        _rows.Clear();
        if (Choice.IsAlive()) Choice.SetActive(false);
    }

    protected internal override void OnCreated()
    {
        Close();
        ShowCaption();
    }

    protected internal override void OnFrame()
    {
        if (Choice.ActiveSelf && !IsSelectionHere()) Close();
    }

    internal override void Activate()
    {
        if (!IsInteractable) return;
        if (Choice.ActiveSelf) Close();
        else Open();
    }

    private Button CreateRow(int option)
    {
        var row = RowTemplate.Copy(RowTemplate.Object.Parent);
        row.Object.SetActive(true);
        if (row.Object.GetFirstBelow<Label>() is { } label) label.Text = Options[option];
        row.Clicked.Add(() =>
        {
            Value = option;
            Close();
        });
        return row;
    }

    private bool IsSelectionHere()
    {
        for (var at = Selection.Current; at is not null; at = at.Parent)
            if (at == Object) return true;
        return false;
    }

    private void ShowCaption()
    {
        if (Caption.IsAlive()) Caption.Text = Value >= 0 && Value < Options.Count ? Options[Value] : "";
    }
}
