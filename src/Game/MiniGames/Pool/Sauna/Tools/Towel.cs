/*
 * Builds a draggable towel with three pictures, one of them active at a time. Starting a drag
 * shows the wet or dry hanging look according to IsWet, and ending it shows the folded one. IsWet
 * also steers the tool: a dry towel is led to the water, a wet one has no marked place.
 */
using Game.MiniGames.Pool.Sauna.Activities;
using static Game.MiniGames.Pool.Sauna.SaunaScene;

namespace Game.MiniGames.Pool.Sauna.Tools;

enum TowelLook { TableDry, DragDry, DragWet }

/// <summary>A towel, which lies folded on the table and hangs from the hand. A wet one cools the doll's face.</summary>
sealed class Towel : Component
{
    readonly Dictionary<TowelLook, Node> looks = [];
    TowelLook currentState = TowelLook.TableDry;

    /// <summary>
    /// Setting this does not change the picture; that takes a call of ChangeState.
    /// </summary>
    public bool IsWet { get; set; }

    public static void AddTo(Node root, Vector2 place, Bucket bucket, Avatar avatar, InteractiveZone water)
    {
        var node = root.Add("Towel", place + new Vector2(0, 0.5f));
        var towel = node.Add(new Towel());
        // The doll's zone must stay last, because a tapped wet towel has no place and flies to
        // Zones[^1].
        var tool = Tool.AddTo(node, new BoxCollider { Size = new(2, 1.3f) }, Layers.Table + 2, [water, avatar.Zone],
            () => towel.IsWet ? null : water);
        tool.OnStartDrag += () => towel.ChangeState(towel.IsWet ? TowelLook.DragWet : TowelLook.DragDry);
        tool.OnEndDrag += () => towel.ChangeState(TowelLook.TableDry);
        node.Add(new TowelToBucket(tool, towel, bucket));
        node.Add(new WetTowelOnAvatar(tool, towel, WaterDrop.AddTo(avatar)));
    }

    protected override void OnCreate()
    {
        looks[TowelLook.TableDry] = Art.Put(Node, "towel-table", new(0, -0.5f)).Node;
        looks[TowelLook.DragDry] = Art.Put(Node, "towel-dry").Node;
        looks[TowelLook.DragWet] = Art.Put(Node, "towel-wet").Node;
        looks[TowelLook.DragDry].Active = looks[TowelLook.DragWet].Active = false;
    }

    /// <summary>
    /// Hides before it shows, so that asking for the current look again leaves it visible.
    /// </summary>
    public void ChangeState(TowelLook look)
    {
        looks[currentState].Active = false;
        looks[look].Active = true;
        currentState = look;
    }
}
