namespace Game.MiniGames.Workshops.Perfume.Customer;

/// <summary>What a customer wishes for, and a child chooses: these four make up a perfume.</summary>
enum PerfumeItemKind { Flower, Bottle, Color, Sticker }

/// <summary>One of the things to choose from.</summary>
sealed record PerfumeItem(PerfumeItemKind Kind, int Id)
{
    /// <summary>So many there are of each kind.</summary>
    public const int Count = 8;

    /// <summary>For its button, and for the customer's cloud.</summary>
    public string Picture => PerfumesCreationScene.Art[Kind switch
    {
        PerfumeItemKind.Flower => $"flower-{Id}",
        PerfumeItemKind.Bottle => $"button-bottle-{Id}",
        PerfumeItemKind.Color => $"button-colour-{Id}",
        _ => $"sticker-{Id}",
    }];
}
