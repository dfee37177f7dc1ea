using Engine.Interface;
using Engine.Scenes;

namespace Client.Interface.Controls;

/// <summary>Greys out all the pictures below it.</summary>
public sealed class UIGrayoutGroup : Component
{
    public bool _addComponentsToChildren = true;
    public bool Toggle;

    private List<UIImageGrayout> _images = [];

    /// <summary>Pictures that come later are left alone until this is called again.</summary>
    public void CreateCache() => _images = _addComponentsToChildren
        ? Object.GetBelow<Graphic>(evenInactive: true).ConvertAll(static graphic => graphic.Object.GetOrAdd<UIImageGrayout>())
        : Object.GetBelow<UIImageGrayout>();

    public void SetState(bool state)
    {
        Toggle = state;
        if (_images.Count == 0) CreateCache();
        foreach (var image in _images) image.SetState(state);
    }

    public void ToggleState() => SetState(!Toggle);
}
