/*
 * Shows one fighter's data on a pooled card and follows his hit points. Init fills the texts and
 * icons once and subscribes to OnBeHit, after which OnHpChanged redraws only the bar. The fighter
 * is remembered by uid and looked up again each time, so one who has gone is simply not found.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The card over a dragon that the player holds.</summary>
public sealed partial class CompInGameGUIDragonDetail : Component
{
    public required Text level_Text, name_Text, powerAmount_Text;
    public required Image attributeImage, starImage, _hp_Image;

    /// <summary>How much of its picture a full bar fills.</summary>
    public float _hp_rangeEnd = 1;

    private long _compActorUid = -1;

    /// <summary>Beside the rim of the screen it moves inward.</summary>
    protected override void EachLateFrame()
    {
        if (Node.Parent?.Rect is not { } canvas || Node.Rect is not { } card) return;
        // Half the card and a margin of 6: a card 256 wide on a canvas of 720 keeps its middle
        // between 134 and 586.
        float half = card.Size.X / 2 + 6;
        // Math.Clamp throws when its upper bound is below the lower one, which Math.Max prevents
        // on a canvas narrower than the card.
        card.Position = card.Position with { X = Math.Clamp(card.Position.X, half, Math.Max(half, canvas.Size.X - half)) };
    }

    public void Init(CompActor p_CompActor)
    {
        // The card may have served another fighter; without this his hits would go on calling it.
        if (CompActor.Get_CompActor(_compActorUid) is { } former) former.OnBeHit -= OnHpChanged;
        _compActorUid = p_CompActor.compActorUid;
        p_CompActor.OnBeHit += OnHpChanged;
        PartyMember member = p_CompActor.partyMember!;
        SubTableItem_Character row = member.subTableItem;
        level_Text.text = $"Lv.{member.level}";
        powerAmount_Text.text = member.powerAmount.ToString("N0", CultureInfo.InvariantCulture);
        name_Text.text = row.CharacterName;
        attributeImage.sprite = ResourceManager.GetSprite_AttributeIcon(row.mainAttributeId);
        starImage.sprite = ResourceManager.Get_Sprite(row.StarSpriteName);
        // Draws the bar at once instead of at the first hit.
        OnHpChanged(_compActorUid);
    }

    public void OnHpChanged(long p_ActorUid)
    {
        if (p_ActorUid == _compActorUid && CompActor.Get_CompActor(p_ActorUid) is { partyMember: { } member })
            _hp_Image.fillAmount = _hp_rangeEnd * Math.Clamp(member.Hp_ByNormalized, 0, 1);
    }
}
