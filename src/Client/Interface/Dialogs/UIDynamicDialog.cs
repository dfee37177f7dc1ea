using Client.Interface.Controls;
using Client.Interface.Navigation;
using Client.Widgets;
using Engine.Interface;
using Engine.Pictures;
using Engine.Scenes;
using Simulation.Configuration;

namespace Client.Interface.Dialogs;

/// <summary>The one dialog for messages and small questions. Who fills it last has it.</summary>
public sealed partial class UIDynamicDialog : UIDialog
{
    private const string Ok = "General/OK_TEXT";

    public Label Title = null!;
    public Label Description = null!;
    public Button NormalButton = null!;
    public Label NormalButtonText = null!;
    public Button CancelButton = null!;
    public Button CloseButton = null!;
    public Button BackgroundButton = null!;
    public UIIAPElement IAPElement = null!;

    /// <summary>A line below the text, after an icon.</summary>
    public Label ContentText = null!;
    public SceneObject ContentIconParent = null!;
    public Image ContentIconBackground = null!;
    public Image ContentIcon = null!;

    /// <summary>The picture left of the text.</summary>
    public Image ContextImage = null!;
    public SceneObject LeftLayout = null!;

    public bool RegisterToManager = true;
    public bool UseInstantHide;

    /// <summary>A caller's change of the state lasts for one showing.</summary>
    [Authored] private GameState _defaultGameState;
    private bool _closeOnClick = true, _isClosable = true;

    public override bool RegisterDialog => RegisterToManager;
    public override bool AllowBackNavigation => _isClosable;

    /// <summary>Set after a show: the message is not about the loaded world, and stays when that goes.</summary>
    [NotAuthored] public bool OutlivesWorld { get; set; }

    private Action? OnClicked { get; set; }

    public void Show(Term title, Term description) => Show(title, description, Ok);
    public void Show(Term title, Term description, Term buttonText) => Show(title, description, buttonText, action: null, contextSprite: null);
    public void Show(Term title, Term description, Sprite? contextSprite) => Show(title, description, Ok, action: null, contextSprite);

    /// <param name="title">In the head.</param>
    /// <param name="description">As long as it must be: the window grows with it.</param>
    /// <param name="buttonText">On the key.</param>
    /// <param name="action">The deed of the key.</param>
    /// <param name="isCloseable">The player may also leave it unanswered.</param>
    /// <param name="closeOnClick">The answer ends it.</param>
    public void Show(Term title, Term description, Term buttonText, Action? action, bool isCloseable = true, bool closeOnClick = true)
    {
        Fill(action, title, description, buttonText, isCloseable, contextSprite: null);
        _closeOnClick = closeOnClick;
        Show();
    }

    public void Show(Term title, Term description, Term buttonText, Action? action, Sprite? contextSprite) =>
        Show(title, description, buttonText, action, contextSprite, contentSprite: null);

    public void Show(Term title, Term description, Term buttonText, Action? action, Sprite? contextSprite, Sprite? contentSprite)
    {
        Fill(action, title, description, buttonText, closable: true, contextSprite);
        SetContent(null, contentSprite);
        Show();
    }

    /// <summary>Its only key is a price in notes.</summary>
    public void Show(Term title, Term description, Term buttonText, Action? action, Sprite? contextSprite, int cost)
    {
        Fill(null, title, description, buttonText, closable: true, contextSprite);
        SetPrice(action, cost);
        NormalButton.SetActive(false);
        Show();
    }

    /// <summary>A choice between a price in notes, another way if there is one, and leaving it.</summary>
    public void Show(Term title, Term description, Term buttonText, Sprite? contextSprite, Action? actionHC, Action? action, int cost)
    {
        Fill(action, title, description, buttonText, closable: true, contextSprite);
        SetPrice(actionHC, cost);
        CancelButton.SetActive(true);
        NormalButton.SetActive(action is not null);
        if (action is not null) Window.Width = WidthForThreeKeys;
        Show();
    }

    public void Show(Term title, Term description, Term buttonText, Parameters.BonusReward bonusReward)
    {
        Fill(null, title, description, buttonText, closable: true, contextSprite: null);
        SetContent(Term.Of(bonusReward.GetPromoText), bonusReward.RewardContainer.Reward.GetIcon(), useBackground: true);
        Show();
    }

    /// <summary>
    /// After a show: Enter answers it too. Without this it answers only messages that do nothing, or that leave no other way:
    /// the dialog can't know whether an action pays or deletes.
    /// </summary>
    public void AllowEnter() => Frame.MainKey = NormalButton.Get<Key>();

    public override void Hide(bool visualize = true)
    {
        base.Hide(visualize);
        GameUIState = _defaultGameState;
    }

    public override void InstantHide(bool visualize = true)
    {
        GameUIState = _defaultGameState;
        base.InstantHide(visualize);
    }

    /// <summary>Hides it, and lets go of its words and of what its keys would have done.</summary>
    public void Withdraw()
    {
        InstantHide(visualize: false);
        Fill(action: null, "", "", Ok, closable: true, contextSprite: null);
    }

    public void SetBaseContents(Action? action, Term title, Term description, Term buttonText, bool closable, Sprite? contextSprite)
    {
        OnClicked = action;
        SetTexts(title, description, buttonText);
        SetContextImage(contextSprite);
        SetClosable(closable);
    }

    public void SetTexts(Term title, Term description, Term buttonText)
    {
        Title.Say(title);
        Description.Say(description);
        NormalButtonText.Say(buttonText);
    }

    public void SetContextImage(Sprite? sprite)
    {
        LeftLayout.SetActive(sprite is not null);
        (ContextImage.Sprite, Description.Alignment) = (sprite, sprite is null ? Alignment.MiddleCenter : Alignment.MiddleLeft);
    }

    public void SetClosable(bool state)
    {
        _isClosable = BackgroundButton.Interactable = state;
        CloseButton.SetActive(state);
    }

    public void SetContent(Term? content, Sprite? contentSprite, bool useBackground = false)
    {
        ContentText.Say(content ?? "").SetActive(ContentText.Text.Length > 0);
        ContentIcon.Sprite = contentSprite;
        ContentIconBackground.SetActive(useBackground);
        ContentIconParent.SetActive(contentSprite is not null);
    }

    public void OnButtonClicked()
    {
        if (_closeOnClick && UseInstantHide) InstantHide();
        else if (_closeOnClick) Hide();
        OnClicked?.Invoke();
    }

    /// <summary>A plain message with one key.</summary>
    private void Fill(Action? action, Term title, Term description, Term buttonText, bool closable, Sprite? contextSprite)
    {
        // The answer to one message may be the next, which must not fade with it.
        if (!IsShowingDialog) Tweener?.EndTween();
        (_closeOnClick, OutlivesWorld) = (true, false);
        SetBaseContents(action, title, description, buttonText, closable, contextSprite);
        SetContent(null, null);
        SetPrice(null, 0);
        NormalButton.SetActive(true);
        CancelButton.SetActive(false);
        (Frame.MainKey, Window.Width) = (null, UsualWidth);
        if (action is null || !closable) AllowEnter();
    }

    private void SetPrice(Action? action, int cost)
    {
        IAPElement.SetElement(Pay, cost);

        void Pay()
        {
            InstantHide();
            action?.Invoke();
        }
    }
}
