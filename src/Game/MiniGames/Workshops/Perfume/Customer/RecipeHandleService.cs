namespace Game.MiniGames.Workshops.Perfume.Customer;

/// <summary>
/// Remembers what the customer wished for and what the child chose, lets the customer react, and shows a child that hesitates the button
/// of the wished thing.
/// </summary>
sealed class RecipeHandleService(PerfumeCharacter customer, DefaultHintService hints) : Component
{
    const int TotalCriteriaCount = 4, BestReward = 30;

    readonly Dictionary<PerfumeItemKind, PerfumeItem> wishes = [], choices = [];
    IReadOnlyDictionary<int, Node> buttons = new Dictionary<int, Node>();

    /// <summary>In diamonds: half of them are rounded to the even number.</summary>
    public int Reward => (int)Math.Round(CalculateRecipeAccordancePercent() * BestReward);

    /// <summary>Null before the customer has wished.</summary>
    public PerfumeItem? WishOf(PerfumeItemKind kind) => wishes.GetValueOrDefault(kind);

    public bool IsAccordToRecipe(PerfumeItemKind kind) => wishes.TryGetValue(kind, out var wish) && choices.GetValueOrDefault(kind) == wish;

    /// <summary>The share of the wishes that were met.</summary>
    public float CalculateRecipeAccordancePercent() =>
        (float)Enum.GetValues<PerfumeItemKind>().Count(IsAccordToRecipe) / TotalCriteriaCount;

    /// <summary>The customer wishes for one of the things that can be had.</summary>
    /// <param name="offered">The buttons of those that are open, by their numbers.</param>
    public void ChoseRecipe(PerfumeItemKind kind, IReadOnlyDictionary<int, Node> offered)
    {
        buttons = offered;
        var wish = wishes[kind] = new(kind, Chance.Pick([.. offered.Keys]));
        StartHint(kind);
        customer.PlayRecipeWishAnimation(Picture.Load(wish.Picture)).Forget("a wish");
    }

    /// <summary>The last choice counts; only of the flowers the first that is right.</summary>
    public void SetChosen(PerfumeItemKind kind, int id)
    {
        var isFlower = kind == PerfumeItemKind.Flower;
        if (isFlower && IsAccordToRecipe(kind)) return;
        choices[kind] = new(kind, id);
        if (IsAccordToRecipe(kind))
        {
            hints.CancelHint();
            if (isFlower) customer.HideWishCloud();
            customer.PlaySuccessAnimation().Forget("joy");
        }
        else
        {
            StartHint(kind);
            customer.PlayWrongAnimation().Forget("a wrong choice");
        }
    }

    /// <summary>The choice is final. Returns when the customer has shown what it thinks of it.</summary>
    public Task Apply(PerfumeItemKind kind)
    {
        hints.CancelHint();
        customer.HideWishCloud();
        return IsAccordToRecipe(kind) ? customer.PlaySuccessAnimation() : customer.PlayWrongAnimation();
    }

    void StartHint(PerfumeItemKind kind) => hints.StartButtonHint(buttons[wishes[kind].Id]);
}
