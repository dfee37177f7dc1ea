namespace Client.Interface.Controls;

/// <summary>The price key of a card in a carousel: it asks whether its card is in front, and always wants two clicks.</summary>
public sealed class UIIAPElementVehicleShop : UIIAPElement
{
    private int _cardPage;
    private Func<int, bool>? _subAction;

    public void SetTapInfo(Func<int, bool>? subAction, int cardPage) => (_subAction, _cardPage) = (subAction, cardPage);

    public override void OnElementTap()
    {
        if (_subAction?.Invoke(_cardPage) != false && !IsPending) ConfirmOrAsk(isFree: false);
    }
}
