using Engine.Pictures;

namespace Simulation.Catalog;

/// <summary>A picture that is loaded once, however many ask for it. One that could not be loaded is not tried again.</summary>
public class BaseAddressableSpriteAsset
{
    public AssetReferenceSprite? spriteAsset;

    private readonly List<Action> _onLoadFailed = [];
    private bool _isLoading;
    private Sprite? _sprite;

    private List<Action<Sprite>> OnSpriteLoaded { get; } = [];

    public void LoadAsset(Action<Sprite>? onAssetLoaded, Action? onAssetLoadFailed)
    {
        if (_sprite is not null)
        {
            onAssetLoaded?.Invoke(_sprite);
            return;
        }

        if (onAssetLoaded is not null) OnSpriteLoaded.Add(onAssetLoaded);
        if (onAssetLoadFailed is not null) _onLoadFailed.Add(onAssetLoadFailed);
        if (_isLoading) return;

        _isLoading = true;
        if (spriteAsset is null) Completed(null);
        else spriteAsset.Load(Completed);
    }

    private void Completed(Sprite? sprite)
    {
        // kept first, so that a listener who asks again gets it at once
        _sprite = sprite;
        if (sprite is not null) foreach (var listener in OnSpriteLoaded.ToArray()) listener(sprite);
        else foreach (var listener in _onLoadFailed.ToArray()) listener();
    }
}
