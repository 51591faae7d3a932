namespace Common.Economy.Counters;

public static class CounterBuilding
{
    static readonly Vector2 size = new(272, 96);

    /// <summary>The counter's usual place in games, beside the home button.</summary>
    static readonly Vector2 besideHome = new(336, -92);

    extension(Node canvas)
    {
        /// <summary>Adds a floor's counter for diamonds, into which the reward of the last mini-game flies.</summary>
        public ResourceViewAnimation AddFloorCounter(Vector2? position = null, Vector2? at = null)
        {
            var counter = canvas.AddCounter(position: position, at: at, isUpdateOnStart: false);
            canvas.Add(new DiamondsAccrual { Counter = counter });
            return counter;
        }

        /// <summary>
        /// Adds a counter that shows while the tools are open, so that the child sees which ones it can buy. All panels share one, because
        /// every counter lets the same pieces fly.
        /// </summary>
        public ShowHideState AddCounterBeside(PanelMover tools, Vector2? position = null, Vector2? at = null,
            ResourceType type = ResourceType.Diamonds)
        {
            var counter = canvas.Find(type + "Counter")?.Require<ShowHideState>();
            if (counter == null)
            {
                counter = canvas.AddCounter(type, position, at).Node.Require<ShowHideState>();
                counter.Node.Frame.Position = counter.HiddenPosition;
            }
            counter.Accompany(tools);
            return counter;
        }

        /// <summary>
        /// Adds a counter with its flights. Its number changes only by them, so call them after each change of the currency.
        /// </summary>
        /// <param name="position">The counter's position; by default beside the home button.</param>
        /// <param name="at">The anchor on the canvas from which the position counts, at the upper or the lower edge.</param>
        /// <param name="staysVisible">
        /// Whether the counter always shows; otherwise it waits outside the screen until something is earned or spent.
        /// </param>
        /// <param name="isUpdateOnStart">False if <see cref="DiamondsAccrual"/> decides which number shows first.</param>
        public ResourceViewAnimation AddCounter(ResourceType type = ResourceType.Diamonds, Vector2? position = null, Vector2? at = null,
            bool staysVisible = true, bool isUpdateOnStart = true)
        {
            var place = position ?? besideHome;
            var hidden = place with { Y = -MathF.Sign(place.Y) * size.Y };
            var pill = canvas.AddImage("ui/counters/pill", staysVisible ? place : hidden, size, at ?? At.TopLeft, type + "Counter");
            pill.TakesTouches = false;
            var node = pill.Node;
            var icon = node.AddImage(ResourceItemFactory.PictureOf(type), new(32, 4), new(96), At.Left, "Icon");
            icon.TakesTouches = false;
            var view = node.Add(new ResourceView
            {
                Type = type,
                UpdateTextByEvent = false,
                IsUpdateOnStart = isUpdateOnStart,
                Text = node.AddLabel("", new(28, 6), 52, box: new(150, 70), name: "Count"),
            });
            var factory = node.Add<ResourceItemFactory>();
            var animation = node.Add(new ResourceViewAnimation
            {
                AccrueState = node.Add(new Accrual { Icon = icon.Node, Factory = factory }),
                ConsumeState = node.Add(new Consumption { Icon = icon.Node, Factory = factory }),
            });
            node.Add(new SoundPlayer { SoundCallers = [animation.AccrueState, animation.ConsumeState] });
            var panel = node.Add(new ShowHideState { VisiblePosition = place, HiddenPosition = hidden });
            node.Add(new ResourceViewInteractive { View = view, Animation = animation, Panel = panel, IgnoreShowHideState = staysVisible });
            return animation;
        }
    }
}
