namespace Game.MiniGames.Workshops.Perfume.Customer;

/// <summary>The kinds of things that the customer wishes for and the child chooses. All four together make a perfume.</summary>
enum PerfumeItemKind { Flower, Bottle, Color, Sticker }

/// <summary>One of the things to choose from.</summary>
sealed record PerfumeItem(PerfumeItemKind Kind, int Id)
{
    /// <summary>The number of things of each kind.</summary>
    public const int Count = 8;

    /// <summary>The picture for the thing's button and for the customer's cloud.</summary>
    public string Picture => PerfumesCreationScene.Art[Kind switch
    {
        PerfumeItemKind.Flower => $"flower-{Id}",
        PerfumeItemKind.Bottle => $"button-bottle-{Id}",
        PerfumeItemKind.Color => $"button-colour-{Id}",
        _ => $"sticker-{Id}",
    }];
}
