namespace Game.MiniGames.Workshops.Perfume.Customer;

/// <summary>
/// Remembers what the customer has wished for and what the child has chosen, and lets the customer react. For a child that hesitates, it
/// points at the button of the wished thing.
/// </summary>
sealed class RecipeHandleService(PerfumeCharacter customer, DefaultHintService hints) : Component
{
    const int TotalCriteriaCount = 4, BestReward = 30;

    readonly Dictionary<PerfumeItemKind, PerfumeItem> wishes = [], choices = [];
    IReadOnlyDictionary<int, Node> buttons = new Dictionary<int, Node>();

    /// <summary>The reward in diamonds. Halves are rounded to the even number.</summary>
    public int Reward => (int)Math.Round(CalculateRecipeAccordancePercent() * BestReward);

    /// <summary>Returns the wish of a kind; null before the customer has made it.</summary>
    public PerfumeItem? WishOf(PerfumeItemKind kind) => wishes.GetValueOrDefault(kind);

    public bool IsAccordToRecipe(PerfumeItemKind kind) => wishes.TryGetValue(kind, out var wish) && choices.GetValueOrDefault(kind) == wish;

    /// <summary>Returns the share of the wishes that were met.</summary>
    public float CalculateRecipeAccordancePercent() =>
        (float)Enum.GetValues<PerfumeItemKind>().Count(IsAccordToRecipe) / TotalCriteriaCount;

    /// <summary>Lets the customer wish for one of the things that are open.</summary>
    /// <param name="offered">The buttons of the open things, by their numbers.</param>
    public void ChoseRecipe(PerfumeItemKind kind, IReadOnlyDictionary<int, Node> offered)
    {
        buttons = offered;
        var wish = wishes[kind] = new(kind, Chance.Pick([.. offered.Keys]));
        StartHint(kind);
        customer.PlayRecipeWishAnimation(Picture.Load(wish.Picture)).Forget("a wish");
    }

    /// <summary>Remembers a choice. The last one counts, but a right flower stays.</summary>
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

    /// <summary>Makes the choice final. Ends when the customer has shown what it thinks of it.</summary>
    public Task Apply(PerfumeItemKind kind)
    {
        hints.CancelHint();
        customer.HideWishCloud();
        return IsAccordToRecipe(kind) ? customer.PlaySuccessAnimation() : customer.PlayWrongAnimation();
    }

    void StartHint(PerfumeItemKind kind) => hints.StartButtonHint(buttons[wishes[kind].Id]);
}
