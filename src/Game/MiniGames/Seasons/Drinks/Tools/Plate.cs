namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>A plate or a bowl from which the child takes things one by one, in any order.</summary>
sealed class Plate(MoveSettings settings, IReadOnlyList<Element> pieces) : Component
{
    Element? next;

    /// <summary>The seconds for which the plate stays after the last piece.</summary>
    public float Rest { get; set; }

    /// <param name="process">Called after each piece but the last one.</param>
    public async Task Use(Vector2 target, Action? process = null)
    {
        AudioController.PlaySound("sfx_help_mode");
        await settings.ShowElement();
        for (var i = 0; i < pieces.Count; i++)
        {
            next = pieces[i];
            await next.Use(target);
            if (i < pieces.Count - 1) process?.Invoke();
        }
        await Delay.Seconds(Rest);
        settings.HideElement();
    }

    protected override void OnUpdate() => next?.StandInFor(pieces.SkipWhile(piece => piece != next).Skip(1));

    /// <summary>Adds a plate at the right, with two eggs or four halves of an orange.</summary>
    public static Plate AddTo(Node stage, string picture, string piece, IReadOnlyList<Vector2> places, Func<MoveSettings, Element> make)
    {
        var art = WinterDrinksScene.Art;
        var settings = MoveSettings.AddTo(stage, picture, new(3.6f, -3.5f), new(15, -3.5f));
        art.Put(settings.Node, picture, order: DrinkDepth.Station).Node.Scale = new(0.85f);
        var pieces = places.Select(place =>
        {
            var node = settings.Node.Add(piece, place);
            node.Add(new SortingGroup { SortingOrder = DrinkDepth.Tool });
            art.Put(node, piece);
            node.Add(new BoxCollider(1.3f, 1.4f));
            return node.Add(make(settings));
        }).ToArray();
        return settings.Node.Add(new Plate(settings, pieces));
    }
}
