namespace Common.Kit.Seasons.Kitchen;

/// <summary>The cards from which a child chooses what to make.</summary>
public sealed class CardSelect : Component
{
    /// <summary>The seconds in which the cards fade in or out.</summary>
    public const float Seconds = 0.35f;

    static readonly Vector2 cardSize = new(470, 540);

    CardList cards = null!;
    bool isOpen;

    /// <summary>A card was chosen, with its number. The cards then take no touches until they are shown again.</summary>
    public event Action<int>? SelectedCard;

    /// <param name="pictures">The names of the pictures of the finished things.</param>
    public static CardSelect AddTo(Node canvas, IReadOnlyList<string> pictures)
    {
        var select = canvas.AddFrame("CardSelect").Node.Add<CardSelect>();
        void Fill(Image card, int number) => card.Picture = Picture.Load(pictures[number]);
        select.cards = CardList.AddTo(select.Node, pictures.Count, Fill, cardSize, new(0, -20));
        select.cards.OnConfirmed += select.Select;
        select.Node.Active = false;
        return select;
    }

    public void Show()
    {
        (isOpen, Node.Active) = (true, true);
        AudioController.PlaySound("sfx_panels_appearance");
        cards.Node.ScaleTo(1, Seconds).From(new(0.6f)).With(Ease.OutBack);
        DefaultHintService.Of(Node).StartTapHint(cards.Node.Find("CardsApply")!);
    }

    public void Hide()
    {
        isOpen = false;
        DefaultHintService.Of(Node).CancelHint();
        cards.Node.ScaleTo(0, Seconds).With(Ease.InBack).OnDone(() => Node.Active = false);
    }

    void Select(int card)
    {
        if (!isOpen) return;
        isOpen = false;
        AudioController.PlaySound("sfx_button_right");
        SelectedCard?.Invoke(card);
    }
}
