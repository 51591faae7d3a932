/*
 * Build prepares the room, the doll and the gift, and hands them to Giver, which plays the whole
 * story as one task: the cake goes in, the box is packed, the player decorates it, the doll
 * cheers. Each step awaits the one before, so their order in Give is the order on the screen.
 */
namespace Yard.Dolls;

/// <summary>A present that is packed, a gift box to decorate, and a doll that waits for it.</summary>
public sealed class GiftYard : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE9E2") });
        Root.AddRoom();
        Root.Add("Rug", new(-0.8f, -3.2f)).Add(new Sprite("room/rug", -8));
        var doll = Root.AddDoll(ReadyDolls.Look(1), new(-4.2f, -2.9f), size: 0.62f);
        var box = Root.Add("Gift", new(-0.8f, -3.5f));
        box.Scale = new(1.25f);
        var gift = GiftPacking.AddTo(box);
        box.Add(new Giver { Gift = gift, Canvas = Root.AddCanvas().Node, Doll = doll });
    }

    sealed class Giver : Component
    {
        public required GiftPacking Gift { get; init; }
        public required Node Canvas { get; init; }
        public required DollsSkinController Doll { get; init; }

        protected override void OnStart() => Run(Give);

        async Task Give()
        {
            var cake = Gift.Holder.Add("Cake", new(0, 1.2f));
            cake.Scale = new(8);
            cake.Add(new Sprite("icons/cupcake"));
            await Delay.Seconds(1);
            // Decorating must wait for this, as it works on the packed box.
            await Gift.ActivateState(BoxState.ChainedPacking);
            var moves = Doll.Node.Require<PersonageAnimationController>();
            var control = new BoxCustomizationUIControl(Gift.Box, Canvas);
            // Subscribed before Decorate starts, so that the first change already surprises the
            // doll.
            control.onItemChange += () => moves.FunAnimationThenIdle(Feeling.Surprise, PersonagePosition.STAY);
            await control.Decorate();
            // Reached only when decorating is finished. The cheer loops, unlike the surprise,
            // which falls back to idle.
            moves.FunAnimation(Feeling.Cheer, loop: true);
            Particles.Show(Effects.Confetti, Node.WorldPosition + new Vector2(0, 3));
        }
    }
}
